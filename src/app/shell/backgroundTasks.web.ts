// Nothing wakes a closed page.
// oxlint-disable-next-line unicorn/require-module-specifiers -- it has to be a module
export {};
