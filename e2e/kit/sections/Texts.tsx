/*
 * Shows the text components in their types, the book fonts by their keys, and two components in
 * the font of the device. The lists below drive the first section: each entry picks a style and is
 * also printed, so a picture of the page names what it shows.
 */
import { loadBookFonts } from '@/components/fonts/loadBookFonts';
import { ItalicText } from '@/components/Text/ItalicText';
import { PrimaryText, type PrimaryTextType } from '@/components/Text/PrimaryText';
import { ScriptText } from '@/components/Text/ScriptText';
import { SecondaryText, type SecondaryTextType } from '@/components/Text/SecondaryText';
import { Text } from '@/components/Text/Text';
import { getFontFamily } from '@/components/theme/fonts';
import { Section } from '../Section';

// Runs once when the module is loaded, ahead of the first render of the texts that use these
// fonts.
loadBookFonts();

/**
 * The annotation lets TypeScript refuse a name that PrimaryText doesn't know, but it does not
 * notice a type left out here. Each name serves as a React key too, so none may appear twice.
 */
const primary: PrimaryTextType[] = [
  'body',
  'header',
  'header-3',
  'bold-title',
  'body-bold',
  'link',
  'label',
  'detail-text',
  'detail-note',
  'title-placeholder',
  'story-title',
  'plus-icon-button',
];

/**
 * Printed without the accented sample that the primary types get.
 */
const secondary: SecondaryTextType[] = [
  'button',
  'header',
  'slogan',
  'title',
  'small-caps',
  'label',
  'progress-button',
];

/**
 * Has no state and takes no props, so it draws the same on every render, apart from the fonts
 * having arrived.
 */
export const Texts = () => (
  <>
    <Section title="Texts">
      {primary.map((type) => (
        <PrimaryText key={type} type={type}>{`${type}: Fête, Grüße, año, één`}</PrimaryText>
      ))}
      {secondary.map((type) => (
        <SecondaryText key={type} type={type}>
          {type}
        </SecondaryText>
      ))}
      <ScriptText>Your memories</ScriptText>
      <ScriptText type="header-2">Your memories</ScriptText>
      <PrimaryText fill="#FF00AA">Filled</PrimaryText>
    </Section>
    <Section title="Book texts">
      {(['BRYANT_REGULAR', 'CRIMSONTEXT_REGULAR', 'SUBTITLE_REGULAR'] as const).map((key) => (
        <PrimaryText key={key} style={{ fontFamily: getFontFamily(key), fontSize: 24, lineHeight: 32 }}>
          Our summer in Grüningen, 2024
        </PrimaryText>
      ))}
    </Section>
    <Section title="Texts in the device's own font">
      <Text>Plain text</Text>
      <ItalicText>Slogan</ItalicText>
    </Section>
  </>
);
