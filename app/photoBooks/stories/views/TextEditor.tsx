/*
 * Lets the member fill a place with a text or a day. Until it is pressed, the place shows its
 * content or a sample; then a text turns into an input field, while a date opens the picker of
 * `StoryContext`. Both put their result into `written`, which goes to `handleUpdateElement` when
 * the place is no longer active or is unmounted.
 */
import { type Dispatch, type SetStateAction, useContext, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { Pressable } from '@/components/Pressable';
import { Text } from '@/components/Text/Text';
import { TextInput } from '@/components/TextInput/TextInput';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import { platformName } from '@/platform/device';
import type { TextElement } from '../../layouts/types';
import { fontOf } from '../../views/TextPlace';
import { StoryContext } from '../StoryContext';
import type { ElementChanges, StoryElement, StoryPage } from '../types';
import { dateIn, dateText, fallbackText, inCaseOf } from './elementTexts';

interface TextEditorProps {
  /** Of the place, in points. */
  elHeight: number;
  element: StoryElement;
  templateElement: TextElement;
  /** Units of the layout for each point. */
  ratioMultiplier: number;
  activeElement: string;
  created: StoryPage['created'];
  setActiveElement: Dispatch<SetStateAction<string>>;
  handleUpdateElement: (element: ElementChanges) => void;
}

/**
 * The limit in characters for a text that still fits its place.
 */
const LONGEST = 10_000;

/** Android counts a little more than it draws. */
const roomIn = (height: number) => (platformName() === 'android' && height > 100 ? height - 15 : height);

/**
 * From the layout's vertical alignment to `justifyContent` in a column.
 */
const vertical = { top: 'flex-start', center: 'center', bottom: 'flex-end' } as const;

/** The measures of a text on the screen. */
export function textStyle(place: TextElement, ratio: number) {
  // With a ratio of 5, a font size of 60 becomes 12 points, and a missing or zero line height
  // becomes 60 × 1.5 / 5 = 18. A letter spacing of 0 is left out.
  const { color, textAlign, fontSize = 0, lineHeight, letterSpacing } = place;
  return {
    color,
    textAlign,
    fontFamily: fontOf(place),
    fontSize: fontSize / ratio,
    lineHeight: (lineHeight || fontSize * 1.5) / ratio,
    ...(letterSpacing && { letterSpacing: letterSpacing / ratio }),
  };
}

/** A place for a text, or for a day. What is written is kept when the place is left. */
export function TextEditor({
  elHeight,
  element,
  templateElement: place,
  ratioMultiplier,
  activeElement,
  created,
  setActiveElement,
  handleUpdateElement,
}: TextEditorProps) {
  const { content = '' } = element;
  const table = useTable();
  const editor = useContext(StoryContext);
  const [written, setWritten] = useState<string>();
  const [isTooHigh, setTooHigh] = useState(false);
  const isActive = activeElement === place.id;
  const isDate = place.format === 'date';
  // An empty `written` still counts, so a text that was just cleared does not fall back to the
  // stored one.
  const text = written ?? inCaseOf(place, content ?? '');

  // Undefined means that nothing was entered, and nothing is sent. An empty text is sent, which is
  // how a text gets removed.
  const store = useEffectEvent(() => {
    if (written !== undefined) handleUpdateElement({ id: element.id, content: written.trim() });
    setWritten(undefined);
  });
  // Also when the page is left in the middle of a word.
  useEffect(() => (isActive ? () => store() : undefined), [isActive]);

  // Leaving the place is what makes `store` send the chosen day, so the callback ends by emptying
  // the active id. Without a date, `written` stays untouched and nothing changes.
  const askForDate = () => {
    editor.setDatePickerDate(dateIn(text));
    editor.setOnSelectDatePicker(({ date }) => {
      editor.setDisplayDatePicker(false);
      if (date) setWritten(dateText(date));
      setActiveElement('');
    });
    editor.setDisplayDatePicker(true);
  };
  const activate = () => {
    setActiveElement(place.id);
    editor.setEditingPage(true);
    if (isDate) askForDate();
  };
  // Stands in for an empty text, drawn fainter, and names the input for screen readers. It is not
  // put into `written`, so it is not stored.
  const sample = fallbackText(place, { created });
  const style = textStyle(place, ratioMultiplier);
  const box = [styles.place, { justifyContent: vertical[place.textAlignVertical ?? 'top'] }];
  // A date is not typed, so its place stays a button while active and only gains the dashed
  // border.
  if (!isActive || isDate) {
    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${translate('app_photobooks:edit_text_label')}: ${text || sample}`}
        onPress={activate}
        style={[box, isActive && [styles.active, { borderColor: table['colors-green'] }]]}
      >
        <Text allowFontScaling={false} style={[style, !text && styles.sample]}>
          {text || sample}
        </Text>
      </Pressable>
    );
  }
  // Once the text is higher than its place, the border turns to the alert colour and `maxLength`
  // drops to the present length: nothing can be added, but deleting works, and the normal limit
  // returns when the text fits. On Android, a place 200 high counts as 185 here.
  const borderColor = table[isTooHigh ? 'colors-alert' : 'colors-green'];
  // On blur the active id is emptied only if it is still this place's. When a press has already
  // made another place active, that choice stays.
  return (
    <View style={[box, styles.active, { borderColor }]}>
      <TextInput
        autoFocus
        multiline
        allowFontScaling={false}
        accessibilityLabel={sample}
        aria-invalid={isTooHigh}
        autoCapitalize={place.textTransform === 'uppercase' ? 'characters' : 'sentences'}
        value={text}
        maxLength={isTooHigh ? text.length : LONGEST}
        onChangeText={(typed) => setWritten(inCaseOf(place, typed))}
        onContentSizeChange={({ nativeEvent }) =>
          setTooHigh(nativeEvent.contentSize.height > roomIn(elHeight))
        }
        onBlur={() => setActiveElement((active) => (active === place.id ? '' : active))}
        containerStyle={styles.frame}
        style={[styles.field, style]}
      />
    </View>
  );
}

/** A browser's field keeps its height unless it is told otherwise; phones know nothing else. */
const growing = { fieldSizing: 'content' } as TextStyle;

/**
 * The zeros in `frame` and `field` keep margins, padding and borders of an input from taking room
 * in the place or shifting the text.
 */
const styles = StyleSheet.create({
  place: { width: '100%', height: '100%' },
  active: { borderWidth: 1, borderStyle: 'dashed' },
  sample: { opacity: 0.45 },
  frame: { marginVertical: 0, marginHorizontal: 0 },
  field: {
    ...growing,
    minHeight: 0,
    paddingVertical: 0,
    paddingHorizontal: 0,
    borderWidth: 0,
    outlineWidth: 0,
    backgroundColor: 'transparent',
  },
});
