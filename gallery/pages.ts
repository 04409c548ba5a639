// One line for each page; the name before "Page" stands in the list and in the address.
export { BarsPage } from './pages/BarsPage';
export { ButtonPage } from './pages/ButtonPage';
export { DialogsPage } from './pages/DialogsPage';
export { DividerPage } from './pages/DividerPage';
export { EmptyStateViewPage } from './pages/EmptyStateViewPage';
export { IconPage } from './pages/IconPage';
export { ImageBackgroundPage } from './pages/ImageBackgroundPage';
export { ImagePage } from './pages/ImagePage';
export { InputsPage } from './pages/InputsPage';
export { ListViewPage } from './pages/ListViewPage';
export { ModalLayerPage } from './pages/ModalLayerPage';
export { PagersPage } from './pages/PagersPage';
export { RowPage } from './pages/RowPage';
export { SheetPage } from './pages/SheetPage';
export { TabViewPage } from './pages/TabViewPage';
export { TextsPage } from './pages/TextsPage';
export { ViewPage } from './pages/ViewPage';
