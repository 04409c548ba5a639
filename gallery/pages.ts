// One line for each page; the name before "Page" stands in the list and in the address.
export { ButtonPage } from './pages/ButtonPage';
export { TextsPage } from './pages/TextsPage';
