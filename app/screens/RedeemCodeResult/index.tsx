import { NotBuilt } from '@/navigation/NotBuilt';

export const RedeemCodeResult = () => <NotBuilt title="" />;
