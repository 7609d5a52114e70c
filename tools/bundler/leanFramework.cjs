const { join } = require('node:path');

/** In a browser, two libraries ask for parts of the framework that nobody draws: a tenth of the first load. */
module.exports = (context, name, platform) => {
  if (platform === 'web') {
    // Animations bring animated lists.
    if (/\/Animated(Flat|Section)List$/.test(name)) return { type: 'empty' };
    // To offer `styled.View` and the like, the library takes the whole framework.
    if (name === 'react-native-web/dist/index' && context.originModulePath.includes('/styled-components/')) {
      return { type: 'sourceFile', filePath: join(__dirname, 'styledViews.js') };
    }
  }
  return context.resolveRequest(context, name, platform);
};
