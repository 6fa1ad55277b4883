import { NotBuilt } from '@/navigation/NotBuilt';

export const ProfileSubscription = () => <NotBuilt title="" />;
