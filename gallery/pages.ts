// One line for each page; the name before "Page" stands in the list and in the address.
export { ButtonPage } from './pages/ButtonPage';
export { DialogsPage } from './pages/DialogsPage';
export { ListViewPage } from './pages/ListViewPage';
export { ModalLayerPage } from './pages/ModalLayerPage';
export { TextsPage } from './pages/TextsPage';
