import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SecondaryText } from '@/components/Text/SecondaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { SheetContent } from '@/core/modals/SheetContent';
import { SheetText } from '@/core/modals/SheetTexts';
import { translate } from '@/core/texts/translate';
import { FacePicture } from './FacePicture';

interface ThankYouProps {
  /** The rating whose face is shown. */
  face: number;
  text: string;
  /** The buttons. */
  children: ReactNode;
}

export function ThankYou({ face, text, children }: ThankYouProps) {
  const green = useTable()['colors-green'];
  return (
    <SheetContent>
      <FacePicture rating={face} style={styles.face} />
      <SecondaryText role="heading" type="slogan" fill={green} style={styles.title}>
        {translate('app_modals:OrderFeedback.Submission.title.1')}
        <SecondaryText type="slogan-bold" fill={green} style={styles.bold}>
          {translate('app_modals:OrderFeedback.Submission.title.2').trim()}
        </SecondaryText>
      </SecondaryText>
      <SheetText>{text}</SheetText>
      {children}
    </SheetContent>
  );
}

const styles = StyleSheet.create({
  face: { width: 96, height: 96, alignSelf: 'center' },
  title: { textAlign: 'center' },
  bold: { fontWeight: 'bold' },
});
