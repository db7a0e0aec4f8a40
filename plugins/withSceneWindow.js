const { withAppDelegate, withInfoPlist } = require('expo/config-plugins');

const NAME = 'ShopApplication';

const CODE = `
@objc(${NAME})
class ${NAME}: UIApplication {
  override var keyWindow: UIWindow? { (delegate as? AppDelegate)?.window ?? super.keyWindow }
}
`;

/**
 * The camera, the photo library and pages inside the app open over the application's "key window". Since apps live in
 * scenes an iPhone may name none there, or somebody else's, and they would not open: this names the app's own. The
 * packages of the next toolkit (Expo 58) look into the scene themselves.
 */
module.exports = (config) => {
  const withCode = withAppDelegate(config, (mod) => {
    mod.modResults.contents += CODE;
    return mod;
  });
  return withInfoPlist(withCode, (mod) => {
    mod.modResults.NSPrincipalClass = NAME;
    return mod;
  });
};
