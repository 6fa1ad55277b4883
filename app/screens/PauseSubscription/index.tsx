import { NotBuilt } from '@/navigation/NotBuilt';

export const PauseSubscription = () => <NotBuilt title="" />;
