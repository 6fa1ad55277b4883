import { NotBuilt } from '@/navigation/NotBuilt';

export const SubscriptionPlansCheckout = () => <NotBuilt title="" />;
