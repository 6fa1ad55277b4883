import { NotBuilt } from '@/navigation/NotBuilt';

export const SubscriptionPackageTypes = () => <NotBuilt title="" />;
