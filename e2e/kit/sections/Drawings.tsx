import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import cart from '@/assets/icons/CartTabIcon.png';
import drafts from '@/assets/icons/DraftTabIcon.png';
import home from '@/assets/icons/HomeTabIcon.png';
import photoBook from '@/assets/icons/PhotoBookTabIcon.png';
import profile from '@/assets/icons/ProfileTabIcon.png';
import avatar from '@/assets/images/avatar.png';
import house from '@/assets/images/house_image.png';
import imageQuality from '@/assets/images/image_quality.png';
import onboarding from '@/assets/images/onboarding_signup_new_flow.png';
import envelope from '@/assets/images/Stock_Envelope.png';
import { BitmapIcon, type BitmapIconName, bitmaps } from '@/components/Icons/BitmapIcon';
import { EditToolIcon } from '@/components/Icons/EditToolIcon';
import { OutlineIcon, type OutlineIconName, drawings as outlines } from '@/components/Icons/OutlineIcon';
import { PhotoPlaceholderIcon } from '@/components/Icons/PhotoPlaceholderIcon';
import { AppleIcon, EmailIcon, GoogleIcon } from '@/components/Icons/SignInIcons';
import { FacebookIcon, InstagramIcon, TiktokIcon } from '@/components/Icons/SocialIcons';
import * as strokeIcons from '@/components/Icons/strokeIcons';
import { TitleEditIcon } from '@/components/Icons/TitleEditIcon';
import { TrashIcon } from '@/components/Icons/TrashIcon';
import { TrashIcon2 } from '@/components/Icons/TrashIcon2';
import {
  VectorIcon,
  type VectorIconName,
  bitmaps as vectorBitmaps,
  drawings as vectors,
} from '@/components/Icons/VectorIcon';
import * as illustrations from '@/components/Illustrations';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { menuListItemIcon } from '@/components/theme/layoutStyles';
import { useTable } from '@/components/theme/ThemeProvider';
import { Section } from '../Section';

const Named = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.named}>
    {children}
    <PrimaryText type="detail-text" style={styles.name}>
      {name}
    </PrimaryText>
  </View>
);

const Grid = ({ title, children }: { title: string; children: ReactNode }) => (
  <Section title={title}>
    <View style={styles.grid}>{children}</View>
  </Section>
);

const single = { EditToolIcon, PhotoPlaceholderIcon, TitleEditIcon, TrashIcon, TrashIcon2 };
const signIn = { AppleIcon, GoogleIcon, EmailIcon, TiktokIcon, InstagramIcon, FacebookIcon };
const tabs = { home, drafts, cart, profile, photoBook };
const pictures = { avatar, house, imageQuality, onboarding, envelope };

function Icons() {
  const table = useTable();
  const color = table['themed-text'];
  const mode = color === '#FFFFFF' ? 'dark' : 'light';
  return (
    <>
      <Grid title="Tab icons">
        {Object.entries(tabs).map(([name, source]) => (
          <Named key={name} name={name}>
            <Image source={source} style={styles.tab} tintColor={color} />
          </Named>
        ))}
      </Grid>
      <Grid title="Bitmap icons">
        {(Object.keys(bitmaps) as BitmapIconName[]).map((icon) => (
          <Named key={icon} name={icon}>
            {/^(star|google)/.test(icon) ? (
              <BitmapIcon icon={icon} tint={false} iconStyle={styles.tab} />
            ) : (
              <BitmapIcon icon={icon} iconStyle={menuListItemIcon(table)} />
            )}
          </Named>
        ))}
      </Grid>
      <Grid title="Outline icons">
        {(Object.keys(outlines) as OutlineIconName[]).map((name) => (
          <Named key={name} name={name}>
            <OutlineIcon name={name} fill={color} />
          </Named>
        ))}
      </Grid>
      <Grid title="Stroke icons">
        {Object.entries(strokeIcons).map(([name, Icon]) => (
          <Named key={name} name={name}>
            <Icon stroke={color} fill={color} />
          </Named>
        ))}
      </Grid>
      <Grid title="Vector icons">
        {(Object.keys({ ...vectors, ...vectorBitmaps }) as VectorIconName[]).map((icon) => (
          <Named key={icon} name={icon}>
            <VectorIcon icon={icon} color={color} mode={mode} />
          </Named>
        ))}
      </Grid>
      <Grid title="Single icons">
        {Object.entries(single).map(([name, Icon]) => (
          <Named key={name} name={name}>
            <Icon stroke={color} fill={color} />
          </Named>
        ))}
        {Object.entries(signIn).map(([name, Icon]) => (
          <Named key={name} name={name}>
            <Icon color={color} />
          </Named>
        ))}
      </Grid>
    </>
  );
}

const { EmptyFolder, ...oneColour } = illustrations;

function Illustrations() {
  const ground = useTable()['background-primary'];
  return (
    <Grid title="Illustrations">
      {Object.entries(oneColour).map(([name, Illustration]) => (
        <Named key={name} name={name}>
          <Illustration />
        </Named>
      ))}
      <Named name="EmptyFolder">
        <EmptyFolder fill2={ground} />
      </Named>
    </Grid>
  );
}

export const Drawings = () => (
  <>
    <Icons />
    <Illustrations />
    <Section title="Pictures">
      {Object.entries(pictures).map(([name, source]) => (
        <Image key={name} source={source} resizeMode="contain" style={styles.picture} />
      ))}
    </Section>
  </>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  named: { minWidth: 64, paddingHorizontal: 4, alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  name: { letterSpacing: 0 },
  tab: { width: 20, height: 20 },
  picture: { width: '100%', height: 180 },
});
