import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { useLoading } from '@/core/appContext/useLoading';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { shareInboxLink } from '@/media/photoSelector/inboxLink';
import { selectorOptions } from '@/media/photoSelector/selectPhotos';
import { type MomentSelectorOptions, SelectionType } from '@/media/photoSelector/types';
import { getSharedPhotos } from '@/media/sharedImages/operations';
import { sharedImagesSelector } from '@/media/sharedImages/slice';
import { go, goBack } from '@/navigation/go';
import type { LibraryPhoto } from '@/platform/photoLibrary/types';
import { ChoiceTitle } from './ChoiceTitle';
import { ChosenBar } from './ChosenBar';
import { LimitedAccess } from './LimitedAccess';
import { ShelfChips } from './ShelfChips';
import { type ShelfAction, ShelfPhotos } from './ShelfPhotos';
import { INBOX, type Shelf, shelvesOf } from './shelves';
import { useChoosing } from './useChoosing';
import { mayRead, useAccess, useAlbums } from './useLibrary';

const anyPhotos: MomentSelectorOptions = {
  count: 0,
  localPictures: [],
  limitSelection: false,
  selectionType: SelectionType.heart,
  context: '',
  monthLabel: '',
};

const showWhole = ({ uri, thumbnail: preview }: LibraryPhoto) => go('PhotoViewer', { uri, preview });

/** Where the member chooses photos: of the device, of the inbox, or of a computer. */
export function PhotoSelector() {
  const styles = useThemedStyles(createStyles);
  const [options] = useState(() => selectorOptions() ?? anyPhotos);
  const { access, ask } = useAccess();
  const dispatch = useAppDispatch();
  // Friends send photos at any time, also while the member invites them from here.
  useLoading(() => dispatch(getSharedPhotos()));
  const inboxPhotos = useAppSelector(sharedImagesSelector);
  const shelves = shelvesOf({ ...options, inboxPhotos }, useAlbums(mayRead(access)));
  const [shelfId, setShelfId] = useState<string>();
  const shelf =
    shelves.find(({ id, title }) => (shelfId ? id === shelfId : title === options.lastSelectedAlbum)) ??
    shelves[0]!;
  const { choice, toggle, addFiles, isAdding, finish, isClosing } = useChoosing(options, shelf);

  const show = (next: Shelf) => {
    setShelfId(next.id);
    // Nothing else can be wanted there.
    if (next.takesFiles && next.isEmpty) addFiles(next);
  };

  function actionOn({ id, takesFiles }: Shelf): ShelfAction | undefined {
    if (takesFiles)
      return {
        label: translate('app_momentSelector:PhotoSelector.addFiles.button'),
        onPress: () => addFiles(shelf),
        isLoading: isAdding,
      };
    if (id !== INBOX) return undefined;
    return { label: translate('app_components:Inbox.invite.button'), onPress: shareInboxLink };
  }

  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <View style={styles.header}>
        <PressableHaptic onPress={goBack} style={styles.cancel}>
          <PrimaryText>{translate('app_common:cancel')}</PrimaryText>
        </PressableHaptic>
        <ChoiceTitle choice={choice} wanted={options.count} />
        <View style={styles.cancel} />
      </View>
      <ShelfChips shelves={shelves} shown={shelf} onSelect={show} />
      {access === 'limited' && <LimitedAccess />}
      <View style={styles.photos}>
        <ShelfPhotos
          key={shelf.id}
          shelf={shelf}
          startAt={shelf.title === options.lastSelectedAlbum ? options.lastSelectedPhotoAssetID : undefined}
          access={access}
          onAsk={ask}
          withScreenshots={options.includeScreenshots ?? false}
          choice={choice}
          action={actionOn(shelf)}
          onToggle={toggle}
          onPreview={showWhole}
        />
      </View>
      <ChosenBar choice={choice} isBusy={isClosing} onDone={finish} />
    </SafeAreaView>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: table['background-primary'] },
    header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 52 },
    cancel: { minWidth: 90, minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
    photos: { flex: 1 },
  });
