import { NotBuilt } from '@/navigation/NotBuilt';

export const RedeemGift = () => <NotBuilt title="" />;
