import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/Pressable';
import { Text } from '@/components/Text/Text';
import { fontFamilies } from '@/components/theme/fonts';
import { IStoryStatus } from '@/core/enumerations';
import { translate } from '@/core/texts/translate';
import { calculateRelativeFontSize, type PageView } from '../layouts/geometry';
import type { TextElement } from '../layouts/types';
import { useDrawnPage, useTabIndex } from './PhotoBookPageContext';

/** The names that layouts give to the fonts of books; any other means the serif one. */
const fonts: Record<string, string> = {
  Bryant: fontFamilies.BRYANT_REGULAR,
  Subtitle: fontFamilies.SUBTITLE_REGULAR,
};

export const fontOf = ({ fontFamily = '' }: TextElement): string =>
  fonts[fontFamily] ?? fontFamilies.CRIMSONTEXT_REGULAR;

const vertical = { top: 'flex-start', center: 'center', bottom: 'flex-end' } as const;

interface TextPlaceProps extends PageView {
  place: TextElement;
  height: number;
}

export function TextPlace({ place, height, ...pageView }: TextPlaceProps) {
  const { photoBook, page, cover, editing, hideImagePlaceholderElements, textPressCallback } = useDrawnPage();
  const tabIndex = useTabIndex(place);
  const { fontSize, letterSpacing, lineHeight } = calculateRelativeFontSize(place, pageView);
  const element = page?.e.find(({ id }) => id === place.id);
  const isOwn = page !== undefined && place.editable !== false;
  // Beside written words, and where nothing is asked for, samples would pass for words of the member.
  const isWritten = cover && page?.e.some(({ type, content }) => type === 'text' && content);
  const isAsked = !hideImagePlaceholderElements && photoBook?.status !== IStoryStatus.Closed;
  const hasSample = !isOwn || (!isWritten && isAsked);
  const isSample = isOwn && !element?.content;
  const { fontFamily = '', color, textAlign, textTransform, textAlignVertical = 'center' } = place;
  const words = (
    <Text
      allowFontScaling={false}
      style={{
        color,
        textAlign,
        textTransform,
        fontFamily: fontOf(place),
        fontSize,
        letterSpacing,
        lineHeight: Math.min(lineHeight || fontSize * 1.3, height),
        opacity: isSample ? 0.45 : 1,
        paddingTop: fontFamily === 'Subtitle' ? fontSize * 0.2 : 0,
      }}
    >
      {element?.content || (hasSample && place.content)}
    </Text>
  );
  const style = [styles.place, { justifyContent: vertical[textAlignVertical] }];
  if (!editing || place.editable === false) return <View style={style}>{words}</View>;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${translate('app_photobooks:edit_text_label')}: ${element?.content || place.content}`}
      tabIndex={tabIndex}
      onPress={() => textPressCallback?.(place.id)}
      style={style}
    >
      {words}
    </Pressable>
  );
}

const styles = StyleSheet.create({ place: { width: '100%', height: '100%' } });
