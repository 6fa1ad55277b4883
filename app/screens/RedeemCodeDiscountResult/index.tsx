import { NotBuilt } from '@/navigation/NotBuilt';

export const RedeemCodeDiscountResult = () => <NotBuilt title="" />;
