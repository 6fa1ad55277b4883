import { NotBuilt } from '@/navigation/NotBuilt';

export const CancelOffer = () => <NotBuilt title="" />;
