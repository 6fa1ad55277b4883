import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { trackEvent } from '@/core/analytics/tracker';
import { updateCompletedOnboarding } from '@/core/app/slice';
import type { AppThunk } from '@/core/store/types';

/** The sign-in screens are through with the member and make room for the app. */
export const completeOnboarding = (): AppThunk<void> => (dispatch) => {
  trackEvent('onboarding_completed');
  dispatch(updateCompletedOnboarding(true));
};

interface ModalScreen {
  getParent(): NavigationProp<ParamListBase> | undefined;
}

/**
 * Closes the create-account modal from any of its screens. Only then does the caller's action run: it may open
 * something itself. Who has left the modal meanwhile no longer wants it.
 */
export function closeSignUp(screen: ModalScreen, onAccountSuccess?: () => void): void {
  const modal = screen.getParent();
  if (!modal?.isFocused()) return;
  modal.goBack();
  onAccountSuccess?.();
}
