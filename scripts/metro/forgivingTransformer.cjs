// In development a file with a syntax error is replaced by a module that throws the parser's message: see
// forgiving.cjs.
const expo = require('@expo/metro-config/babel-transformer');

module.exports = {
  ...expo,
  async transform(file) {
    try {
      return await expo.transform(file);
    } catch (error) {
      if (!file.options.dev || file.options.platform !== 'web') throw error;
      console.error(error.message);
      return expo.transform({ ...file, src: `throw new SyntaxError(${JSON.stringify(error.message)});` });
    }
  },
};
