import { NotBuilt } from '@/navigation/NotBuilt';

export const ManageSubscription = () => <NotBuilt title="" />;
