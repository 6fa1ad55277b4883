/*
 * Offers a button for each sheet that is shown through the app's context, labelled with the name
 * it passes on. When it mounts, it also asks for the products and puts a checkout code into the
 * store, apart from any press.
 */
import { useContext, useEffect } from 'react';
import { ButtonSecondary } from '@/components/buttons';
import { AppContext } from '@/core/appContext/AppContext';
import { useAppDispatch } from '@/core/store/hooks';
import { getProductsByCategory } from '@/shop/shop/operations';
import { setInitialCheckoutCode } from '@/shop/shop/slice';
import { Section } from '../Section';

/**
 * Kept as literal names, so that setDisplayModal receives one of these four and not just any
 * string.
 */
const kinds = [
  'image-quality',
  'subscription-unpaused',
  'code-product-explainer',
  'allow-notifications',
] as const;

/** Asks for the sheets that any screen can ask for. */
export function AppSheets() {
  const { setDisplayModal } = useContext(AppContext);
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(getProductsByCategory());
    dispatch(setInitialCheckoutCode('FIVE'));
  }, [dispatch]);
  return (
    <Section title="App sheets">
      {kinds.map((modal) => (
        <ButtonSecondary key={modal} onPress={() => setDisplayModal({ modal })}>
          {modal}
        </ButtonSecondary>
      ))}
    </Section>
  );
}
