// A closed web page can't be started in the background.
// oxlint-disable-next-line unicorn/require-module-specifiers -- it has to be a module
export {};
