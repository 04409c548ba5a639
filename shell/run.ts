import 'expo';
import './launch';
