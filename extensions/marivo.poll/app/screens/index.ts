import { PollDetailScreen } from './PollDetailScreen';
import { PollListScreen } from './PollListScreen';
import { PollQrCodeScannerScreen } from './PollQrCodeScannerScreen';
import { PollQuestionScreen } from './PollQuestionScreen';
import { PollResultScreen } from './PollResultScreen';

export const screens = {
  PollDetailScreen,
  PollQuestionScreen,
  PollResultScreen,
  PollQrCodeScannerScreen,
  PollListScreen,
};
