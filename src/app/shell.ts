/** All that stands between the launch page and the first tab, so that it comes in one file. */
export { fetchFirstTab } from './navigation/fetchFirstTab';
export { default } from './navigation/NavigationPage';
export { startServices } from './startServices';
