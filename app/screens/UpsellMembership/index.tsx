import { NotBuilt } from '@/navigation/NotBuilt';

export const UpsellMembership = () => <NotBuilt title="" />;
