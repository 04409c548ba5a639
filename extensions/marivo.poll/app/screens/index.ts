export { PollDetailScreen } from './PollDetailScreen';
export { PollListScreen } from './PollListScreen';
export { PollQrCodeScannerScreen } from './PollQrCodeScannerScreen';
export { PollQuestionScreen } from './PollQuestionScreen';
export { PollResultScreen } from './PollResultScreen';
