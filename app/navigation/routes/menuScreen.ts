/** The menu is a tab, and a page that can be opened over the others. */
export const menuScreen = () => import('@/screens/MenuScreen').then(({ MenuScreen }) => MenuScreen);
