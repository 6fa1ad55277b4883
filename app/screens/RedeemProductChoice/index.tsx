import { NotBuilt } from '@/navigation/NotBuilt';

export const RedeemProductChoice = () => <NotBuilt title="" />;
