const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** A member who ends the app on Android ends its sound: the service that plays in the background stops with it. */
module.exports = config =>
  withAndroidManifest(config, file => {
    const { service: services = [] } = AndroidConfig.Manifest.getMainApplicationOrThrow(file.modResults);
    const player = services.find(one => one.$['android:name'].endsWith('audio.service.AudioControlsService'));
    if (!player) throw new Error('The audio service has another name: sound would outlive the app');
    player.$['android:stopWithTask'] = 'true';
    return file;
  });
