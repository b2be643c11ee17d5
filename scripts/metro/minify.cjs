const { minifySync } = require('rolldown/utils');

/** Minifies a module for browsers, several times as fast as Metro's own way. It makes no source map. */
module.exports = function minify({ code, filename }) {
  // Always as JavaScript: the compiled code of a .ts file, parsed as TypeScript, could have calls for comparisons. The
  // licenses of the libraries ask for their notices.
  const minified = minifySync('module.js', code, { codegen: { legalComments: 'inline' } });
  if (minified.errors.length > 0) throw new Error(`${filename}: ${minified.errors[0].message}`);
  return { code: minified.code };
};
