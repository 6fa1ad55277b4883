import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { translate } from '@/core/texts/translate';
import { Loading } from '@/navigation/LazyScreen';
import { LoadFailure } from '@/navigation/LoadFailure';
import { ScreenMessage } from '@/navigation/ScreenMessage';
import type { PermissionStatus } from '@/platform/permissions/types';
import type { LibraryPhoto } from '@/platform/photoLibrary/types';
import type { Choice } from './choice';
import { NoAccess } from './NoAccess';
import type { PhotoActions } from './PhotoCell';
import { PhotoRows } from './PhotoRows';
import type { Shelf } from './shelves';
import { mayRead, useShelfPhotos } from './useLibrary';

export interface ShelfAction {
  label: string;
  onPress: () => void;
  isLoading?: boolean;
}

interface ShelfPhotosProps extends PhotoActions {
  shelf: Shelf;
  /** The id of the photo that is in sight first. */
  startAt?: string;
  access?: PermissionStatus;
  onAsk: () => void;
  withScreenshots: boolean;
  choice: Choice;
  /** What brings more photos to the shelf. */
  action?: ShelfAction;
}

function Empty({ shelf: { takesFiles, photos }, action }: Pick<ShelfPhotosProps, 'shelf' | 'action'>) {
  const kind = takesFiles ? 'files' : photos ? 'inbox' : 'other';
  return (
    <ScreenMessage
      title={translate(`app_momentSelector:PhotoSelector.empty.${kind}.title`)}
      text={translate(`app_momentSelector:PhotoSelector.empty.${kind}.text`)}
      button={action?.label}
      onPress={action?.onPress}
    />
  );
}

/** Waits for the page that holds the photo to begin at. Afterwards the list stays, also while the library is read anew. */
function useBeginning(photos: LibraryPhoto[], isLoading: boolean, startAt?: string): boolean {
  const [hasBegun, setBegun] = useState(false);
  const begins = !startAt || !isLoading || photos.some(({ id }) => id === startAt);
  if (begins && !hasBegun) setBegun(true);
  return hasBegun || begins;
}

/** The photos of a shelf, or the reason why there are none to see. */
export function ShelfPhotos({
  shelf,
  startAt,
  access,
  onAsk,
  withScreenshots,
  action,
  ...rowProps
}: ShelfPhotosProps) {
  const { photos, state, retry } = useShelfPhotos(shelf, withScreenshots, mayRead(access));
  const hasBegun = useBeginning(photos, state === 'loading', startAt);
  if (shelf.query && access && !mayRead(access)) return <NoAccess access={access} onAsk={onAsk} />;
  if (state === 'failed') return <LoadFailure onRetry={retry} />;
  if (photos.length === 0 || !hasBegun) {
    if (state === 'loading') return <Loading />;
    return <Empty shelf={shelf} action={action} />;
  }
  return (
    <PhotoRows
      photos={photos}
      heading={shelf.heading}
      startAt={startAt}
      footer={
        action && (
          <ButtonPrimary
            styleType="light-green"
            onPress={action.onPress}
            isLoading={action.isLoading}
            style={styles.action}
          >
            {action.label}
          </ButtonPrimary>
        )
      }
      {...rowProps}
    />
  );
}

const styles = StyleSheet.create({ action: { marginVertical: 24 } });
