import { NotBuilt } from '@/navigation/NotBuilt';

export const CancelMembershipSuccess = () => <NotBuilt title="" />;
