import type { StackHeaderProps, StackNavigationOptions, StackScreenProps } from '@react-navigation/stack';
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { DrawerHeaderTab } from '@/components/DrawerHeaderTab';
import type { ThemeTable } from '@/components/theme/tables';
import { translate } from '@/core/texts/translate';
import { platformName } from '@/platform/device';
import { go } from '../go';
import type { RouteParams } from '../routes/params';
import type { HeaderButton, Route, Stack, WholeHeader } from '../routes/types';
import { ThemedNavigationLogoHeader_New, UploadedBytes } from './ByteTotals';
import { CartHeaderIcon } from './CartHeaderIcon';
import { CopyAndEditPhotoBookButton } from './CopyAndEditPhotoBookButton';
import { NavigationCloseButton, NavigationPreviousButton } from './HeaderButtons';
import { ThemedNavigationLogoHeader, ThemedNavigationTitleText } from './HeaderTitles';
import { NavigationBackTitleRow } from './NavigationBackTitleRow';
import { NavigationEditMomentHeader } from './NavigationEditMomentHeader';
import { NavigationKDLProgrammeFlowHeader } from './NavigationKDLProgrammeFlowHeader';
import { NavigationPictureOrderHeader } from './NavigationPictureOrderHeader';
import { NavigationPictureOrderTitle } from './NavigationPictureOrderTitle';
import { NavigationRightCountdown } from './NavigationRightCountdown';
import { HeaderTextButton, HeaderTrashButton, PhotoBookBackHeader } from './PhotoBookHeaders';

type Place = StackScreenProps<Record<string, object | undefined>>;

const wholeHeaders: Record<WholeHeader, ComponentType<StackHeaderProps>> = {
  momentEdit: NavigationEditMomentHeader,
  pictureOrder: NavigationPictureOrderHeader,
  babyBook: NavigationKDLProgrammeFlowHeader,
};

export const titleOf = ({ title = '' }: Route, params: object | undefined): string =>
  typeof title === 'function' ? title(params ?? {}) : title;

function button(
  kind: HeaderButton,
  { navigation, route }: Place,
  { beforeLeaving, color }: { beforeLeaving?: () => void; color?: string } = {},
): ReactNode {
  const leave = () => {
    beforeLeaving?.();
    navigation.goBack();
  };
  const leaveStack = () => {
    beforeLeaving?.();
    navigation.getParent()?.goBack();
  };
  // Only routes of photo books have the buttons that read it.
  const page = (route.params ?? {}) as RouteParams['photoBook-details-editSpread'];
  switch (kind) {
    case 'back':
      return <NavigationPreviousButton onPress={leave} color={color} />;
    case 'backRow':
      return <NavigationBackTitleRow onPress={leave} />;
    case 'close':
      return <NavigationCloseButton onPress={leave} />;
    case 'closeStack':
      return <NavigationCloseButton onPress={leaveStack} />;
    case 'closeWhenSent':
      return <NavigationRightCountdown navigation={navigation} />;
    case 'cart':
      return <CartHeaderIcon />;
    case 'done':
      return <HeaderTextButton text={translate('app_photobooks:done_label')} onPress={leave} />;
    case 'leaveBook':
      return <PhotoBookBackHeader onPress={leave} />;
    case 'copyBook':
      return <CopyAndEditPhotoBookButton photoBookId={page.photoBookId} onCopied={leave} />;
    case 'deleteSpread':
      return page.isCover ? null : <HeaderTrashButton onPress={() => go('photoBook-deleteSpread', page)} />;
    case 'showPages':
      return (
        <HeaderTextButton
          text={translate('app_photobooks:photo_book_preview_label')}
          onPress={() => go('photoBook-details-home', page)}
        />
      );
    case 'none':
      return null;
  }
}

function titleView(view: Route['titleView'], title: string, params: object | undefined): ReactNode {
  switch (view) {
    case 'logo':
      return <ThemedNavigationLogoHeader />;
    case 'downloadedBytes':
      return <ThemedNavigationLogoHeader_New />;
    case 'uploadedBytes':
      return <UploadedBytes />;
    case 'pictureOrderName':
      return <NavigationPictureOrderTitle {...(params as Partial<RouteParams['PictureOrderPreview']>)} />;
    default:
      return <ThemedNavigationTitleText title={title} />;
  }
}

/** What the library is told about the header of a route. */
export function headerOptions(
  route: Route,
  stack: Stack,
  place: Place,
  table: ThemeTable,
): StackNavigationOptions {
  const { handle, header, left = stack.left ?? 'none', right = 'none', leftColor: color } = route;
  const edge = route.headerEdge ?? stack.headerEdge ?? 'shadow';
  const { params } = place.route;
  const title = titleOf(route, params);
  if (handle) return { title, header: () => <DrawerHeaderTab forStyle={handle} /> };
  if (header === 'none' || route.stack) return { title, headerShown: false };
  if (header) {
    const Header = wholeHeaders[header];
    return { title, header: (headerProps) => <Header {...headerProps} /> };
  }
  return {
    title,
    headerTitleAlign: 'center',
    headerTitle: () => titleView(route.titleView, title, params),
    headerLeft: () =>
      button(left, place, { color, beforeLeaving: () => route.beforeLeaving?.(params ?? {}) }),
    headerRight: () => button(right, place),
    headerStyle: [
      { backgroundColor: table[route.headerBackground ?? 'background'] },
      edge !== 'shadow' && styles.flat,
      edge === 'flat' && platformName() === 'android' && styles.underlined,
    ],
  };
}

const styles = StyleSheet.create({
  flat: { elevation: 0, boxShadow: 'none', borderBottomWidth: 0 },
  underlined: { borderBottomWidth: 1 },
});
