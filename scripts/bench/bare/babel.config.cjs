// Hands on the app's Babel settings, since Metro takes this folder as a project root of its own.
module.exports = require('../../../babel.config.cjs');
