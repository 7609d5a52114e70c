import { reportFrameAsWindow } from 'kad-platform/window-frame';

reportFrameAsWindow();
