// First, because some modules read the window's size as they load.
import './src/windowFrame';
import './src/start';
