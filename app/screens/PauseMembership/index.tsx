import { NotBuilt } from '@/navigation/NotBuilt';

export const PauseMembership = () => <NotBuilt title="" />;
