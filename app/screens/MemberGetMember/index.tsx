import { NotBuilt } from '@/navigation/NotBuilt';

export const MemberGetMember = () => <NotBuilt title="" />;
