// One line for each page; the name before "Page" stands in the list and in the address.
export { ButtonPage } from './pages/ButtonPage';
export { CardsPage } from './pages/CardsPage';
export { DividerPage } from './pages/DividerPage';
export { IconPage } from './pages/IconPage';
export { ImageBackgroundPage } from './pages/ImageBackgroundPage';
export { ImagePage } from './pages/ImagePage';
export { InputsPage } from './pages/InputsPage';
export { MediaPage } from './pages/MediaPage';
export { PickersPage } from './pages/PickersPage';
export { RowPage } from './pages/RowPage';
export { TextsPage } from './pages/TextsPage';
export { ViewPage } from './pages/ViewPage';
