// App and gallery share nearly all their modules, so one bundle holds both. A module runs only once it's required.
if ('showsGallery' in globalThis) require('./Gallery');
else require('@/app/shell/index');
