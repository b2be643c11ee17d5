const path = require('node:path');
const config = require('../../../metro.config.cjs');

// Bundled exactly as the app is.
module.exports = {
  ...config,
  projectRoot: __dirname,
  watchFolders: [path.join(__dirname, '../../..')],
  server: { ...config.server, unstable_serverRoot: __dirname },
};
