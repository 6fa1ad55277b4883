/*
 * Shows the shared photos as a grid, with the files shared by the member above it, and lets photos
 * be selected and deleted. Two states drive it: the selection, and whether selecting is on. The
 * mode decides whether a tap views or toggles a photo and whether the bar is shown, while the
 * veils follow the selection alone. Loading and deleting are left to the callbacks of the parent.
 */
import { useState } from 'react';
import { RefreshControl, StyleSheet } from 'react-native';
import { CelebrationBanner } from '@/components/CelebrationBanner';
import { PhotoGrid } from '@/components/PhotoGrid';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import type { SharedPhotoName } from '@/media/sharedImages/operations';
import type { SharedFile } from '@/media/sharedImages/sharedFiles';
import type { SharedPhoto } from '@/media/sharedImages/types';
import { go } from '@/navigation/go';
import { dialogs } from '@/platform/dialogs';
import { InboxPhotoTile } from './InboxPhotoTile';
import { SelectionBar } from './SelectionBar';
import { SharedByYou } from './SharedByYou';

interface InboxPresentationalProps {
  sharedPhotos: SharedPhoto[];
  sharedFiles: SharedFile[];
  onRefresh: () => void;
  deletePhotos: (photos: SharedPhotoName[]) => void;
  clearSharedByYouImages: () => void;
}

/**
 * The viewer gets the full picture, or the thumbnail if there is none. The thumbnail goes along as
 * a preview.
 */
function view({ url, thumbUrl }: SharedPhoto): void {
  trackEvent('inbox_view_image');
  go('PhotoViewer', { uri: url || thumbUrl, preview: thumbUrl });
}

/**
 * Reached from the bar, which can be open with nothing selected, for example after the last photo
 * was tapped off.
 */
function askToSelect(): void {
  trackEvent('user_error', {
    screen: 'Inbox',
    error_message: 'cant delete photos because no photos selected',
  });
  dialogs.alert(
    translate('app_inbox:DeletePhotos.noPhotosSelected.alert.title'),
    translate('app_inbox:DeletePhotos.noPhotosSelected.alert.message'),
  );
}

/** A long press begins to select, and ends it with the selection kept. */
export function InboxPresentational({
  sharedPhotos,
  sharedFiles,
  onRefresh,
  deletePhotos,
  clearSharedByYouImages,
}: InboxPresentationalProps) {
  // Holds just the fields that deletePhotos takes, not whole photos. Names identify a photo here
  // as they do in the keys of the grid, so they have to be unique.
  const [selection, setSelection] = useState<SharedPhotoName[]>([]);
  const [isSelecting, setSelecting] = useState(false);
  const isSelected = (photo: SharedPhoto) => selection.some(({ name }) => name === photo.name);

  // Compares by name and not by object, so a selected photo is still recognised when a refresh
  // brings new objects.
  const toggle = (photo: SharedPhoto) => {
    const { name, source, folder } = photo;
    setSelection(
      isSelected(photo)
        ? selection.filter((selected) => selected.name !== name)
        : [...selection, { name, source, folder }],
    );
  };

  const askToDelete = () => {
    const count = selection.length;
    // Leaves before the question, which would otherwise ask about 0 photos.
    if (!count) return askToSelect();
    dialogs.alert(
      translate('app_inbox:DeletePhotos.alert.title'),
      translate('app_inbox:DeletePhotos.alert.message', { count }),
      [
        { text: translate('app_common:cancel'), style: 'cancel' },
        {
          text: translate('app_inbox:DeletePhotos.alert.delete', { count }),
          style: 'destructive',
          onPress: () => {
            // Handed over before the selection is emptied. The mode stays on, so the bar remains
            // and counts 0.
            deletePhotos(selection);
            setSelection([]);
          },
        },
      ],
      { cancelable: true },
    );
  };

  return (
    <>
      {sharedPhotos.length > 0 && (
        <CelebrationBanner>
          {translate('app_inbox:InboxScreen.topBanner.sharedPhotos', { count: sharedPhotos.length })}
        </CelebrationBanner>
      )}
      <PhotoGrid
        data={sharedPhotos}
        keyExtractor={({ name }) => name}
        refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
        ListHeaderComponent={
          sharedFiles.length ? (
            <SharedByYou files={sharedFiles} onClear={clearSharedByYouImages} />
          ) : undefined
        }
        renderPhoto={(photo, side) => (
          <InboxPhotoTile
            photo={photo}
            side={side}
            isSelecting={isSelecting}
            isSelected={isSelected(photo)}
            onPress={() => (isSelecting ? toggle(photo) : view(photo))}
            onLongPress={() => {
              // Toggles in both directions of the mode. A long press on A selects it and turns
              // selecting on; another on B adds B and turns it off. The bar goes, both veils stay,
              // and a tap views again.
              toggle(photo);
              setSelecting(!isSelecting);
            }}
          />
        )}
        ListFooterComponent={
          sharedPhotos.length ? (
            <PrimaryText type="label" style={styles.note}>
              {translate('app_screens:Inbox.photosDisclaimer.label')}
            </PrimaryText>
          ) : undefined
        }
      />
      {isSelecting && (
        <SelectionBar
          count={selection.length}
          onDelete={askToDelete}
          onCancel={() => {
            // Unlike a long press, cancelling also empties the selection, so no veil is left
            // behind.
            setSelection([]);
            setSelecting(false);
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ note: { padding: 24, textAlign: 'center' } });
