/*
 * Supplies the picture that the simulated camera takes. A photo set in the device state wins;
 * otherwise a receipt is drawn anew at each call, or a single dot is given where there is no
 * document or 2D context.
 */
import { device } from '../device/simulated-device';

interface Photo {
  base64: string;
  width: number;
  height: number;
}

/** One grey dot, for runs without a page to draw on. */
const DOT =
  '/9j/4AAQSkZJRgABAQEASABIAAD/2wBDAP//////////////////////////////////////////////////////////////////////////////////////wAALCAABAAEBAREA/8QAFAABAAAAAAAAAAAAAAAAAAAAA//EABQQAQAAAAAAAAAAAAAAAAAAAAD/2gAIAQEAAD8AN//Z';

const receipt = [
  'TESMAR',
  'Hauptplatz 3, 8010 Graz',
  '',
  '2 Kipferl              2,40',
  '1 Kaffee               1,80',
  '',
  'SUMME EUR              4,20',
  '',
  'Vielen Dank!',
];

function drawReceipt(): Photo {
  const [width, height] = [1080, 1440];
  if (typeof document === 'undefined') return { base64: DOT, width: 1, height: 1 };
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const pen = canvas.getContext('2d');
  if (!pen) return { base64: DOT, width: 1, height: 1 };
  pen.fillStyle = '#6b5d52';
  pen.fillRect(0, 0, width, height);
  pen.fillStyle = '#fdfdfb';
  // Leaves a margin of the darker ground around the paper: 800 by 1240 of the 1080 by 1440 pixels.
  pen.fillRect(140, 100, width - 280, height - 200);
  pen.fillStyle = '#222';
  pen.font = '40px monospace';
  receipt.forEach((line, index) => {
    // The nine baselines run from 240 to 880, well above the paper's lower edge at 1340.
    pen.fillText(line, 200, 240 + index * 80);
  });
  // A data URL has its prefix before the comma; `base64` must hold only what follows it.
  return { base64: canvas.toDataURL('image/jpeg', 0.7).split(',')[1], width, height };
}

/** What stands in front of the simulated camera. */
export const getPhoto = (): Photo => device.state.photo ?? drawReceipt();
