import { NotBuilt } from '@/navigation/NotBuilt';

export const CancelReasons = () => <NotBuilt title="" />;
