// One bundle contains both the app and the gallery, since they share nearly all modules. Modules only run when they are
// required.
if ('showsGallery' in globalThis) require('./Gallery');
else require('@/app/shell/index');
