/**
 * Writes Kotlin into the Android main activity, so that the app's script hears when the app is
 * left and gets only links that are new. One block adds overrides to the class body, the other
 * opens its onCreate. Both emit device events through the current React context, and send nothing
 * while there is none.
 */
const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

/**
 * With a browser's tab on top, topActivity has another class name, so onStop returns before the
 * event. A missing task ends it too, as null is not true.
 */
const LIFE_CYCLE = `
  // On Android 12 and 13, the launch picture is handed over to an app that wants to take it away itself. Of one that has been
  // left meanwhile, nobody would do so. Left to the system, it goes by itself.
  override fun onStart() {
    super.onStart()
    if (Build.VERSION.SDK_INT in Build.VERSION_CODES.S..Build.VERSION_CODES.TIRAMISU)
      splashScreen.clearOnExitAnimationListener()
  }

  // React Native tells only of a pause, which a share sheet or a permission prompt brings too. A film at full screen and a
  // browser's tab even stop this activity, but they are the top of the app's latest task. Android 8 and 9 name the activity
  // by the launcher's entry that opened it, and each icon has one: ".MainActivitySaskin".
  override fun onStop() {
    super.onStop()
    val latestTask = getSystemService(android.app.ActivityManager::class.java).appTasks.firstOrNull()?.taskInfo
    if (latestTask?.topActivity?.className?.startsWith(MainActivity::class.java.name) != true) return
    (application as com.facebook.react.ReactApplication).reactHost?.currentReactContext?.emitDeviceEvent("appHasLeft")
  }

  // A link can arrive before the app's script is there to hear of it. The script then asks for the intent.
  override fun onNewIntent(intent: android.content.Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
  }
`;

/**
 * The order matters: once a return from the recents has set intent.data to null, the let block
 * below is skipped and no "url" event goes out.
 */
const ON_CREATE = `
    // A return from the recents, or after the system ended the app, does not open the old link again.
    val isFromHistory = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) intent.data = null

    // Android can end this window and keep the script, which asks for a first link only once.
    intent.data?.let { link ->
      val event = com.facebook.react.bridge.Arguments.createMap().apply { putString("url", link.toString()) }
      (application as com.facebook.react.ReactApplication).reactHost?.currentReactContext?.emitDeviceEvent("url", event)
    }
`;

/** What the app must know of its activity's life, and React Native does not tell. */
module.exports = (config) =>
  withMainActivity(config, (mod) => {
    const insert = (tag, newSrc, anchor) => {
      // mergeContents throws if no line matches the anchor. Offset 1 puts the text below the
      // matched line, so the overrides land inside the class and the link check ahead of the rest
      // of onCreate.
      mod.modResults.contents = CodeGenerator.mergeContents({
        src: mod.modResults.contents,
        tag,
        newSrc: newSrc.slice(1, -1),
        anchor,
        offset: 1,
        comment: '//',
      }).contents;
    };
    insert('life-cycle', LIFE_CYCLE, /class MainActivity/);
    insert('old-links', ON_CREATE, /override fun onCreate/);
    return mod;
  });
