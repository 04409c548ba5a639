export { MessageDetailScreen } from './MessageDetailScreen';
export { MessageList } from './MessageList';
