export { BooksDetailsScreen } from './BooksDetailsScreen';
export { BooksListScreen, BooksSmallListScreen } from './connectedScreens';
export { MyBooksScreen } from './MyBooksScreen';
