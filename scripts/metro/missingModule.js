// Replaces an import that can't be resolved, in development only.
throw new Error('An imported file is missing. The terminal of "npm start" names it.');
