/**
 * Holds the texts of onboarding, inbox, polls, app icons and other extras, which en.ts joins with
 * the other tables. I18nHelper.string finds a text by its dotted path and fills the double braces
 * from its params: polls.signIn with action 'vote' reads 'Sign in to vote', and a param left out
 * leaves a gap. A single % is no placeholder to it, so the one in onboarding.thirdStep.description
 * reaches the caller as it stands. Under changeAppIcon, the notes lack entries for current and
 * saskin, and a path without an entry yields no text, so a caller has to turn to notes.default for
 * those.
 */
export const memberExtrasStrings = {
  onboarding: {
    nextButton: 'Next',
    startButton: 'Start',
    firstStep: {
      title: 'Welcome to',
      description:
        'This unique shopping experience bridges our digital and in-store services with inspiring style content, exclusive account benefits, personalized recommendations, and more',
    },
    secondStep: {
      title: 'Stay In The Know',
      description:
        'Enable push notifications for updates on new releases, exclusive offers, special events, and more',
    },
    thirdStep: {
      title: 'Share Your Location',
      bold: 'while the app is closed ',
      description:
        'Enable location services %to activate our unique in-store shopping experience and to receive updates on special events happening near you',
    },
    fourthStep: {
      title: 'Your Account',
      tamselTitle: 'The Tamsel App',
      createAccount: 'Create Account',
      tamselDescription: 'COLLABS. EXCLUSIVES. STORIES',
      description: 'Sign up or sign in to personalize your experience',
    },
  },
  inbox: {
    title: 'Inbox',
    ctaButton: 'Shop Now',
    noMessages: 'No Messages',
  },
  calendar: {
    upcomingReleases: 'UPCOMING RELEASES',
    notifyMe: 'notify me',
  },
  polls: {
    submitVote: 'Submit Vote',
    submit: 'Submit',
    signIn: 'Sign in to {{action}}',
    yourAnswer: 'Your answer',
    updateVote: 'Update Vote',
    voteSubmitted: 'Vote Submitted',
    submittedPollMessage:
      'THANK YOU FOR SUBMITTING YOUR VOTE. YOU CAN UPDATE YOUR VOTE AT ANY TIME DURING THE VOTING PERIOD',
    updatedPollMessage: 'YOU HAVE SUCCESSFULLY UPDATED YOUR VOTE',
    submittedTextMessage: 'THANK YOU FOR YOUR SUBMISSION. YOU CAN UPDATE YOUR RESPONSE AT ANY TIME',
    updatedTextMessage: 'YOU HAVE SUCCESSFULLY UPDATED YOUR RESPONSE',
  },
  /** What a control says whose service this build lacks. */
  unavailable: {
    liveChat: 'Live chat is not available.',
    privacyChoices: 'Privacy choices are not available.',
    appFeedback: 'App feedback is not available.',
    messages: 'Messages are not available.',
    lensCamera: 'The lens camera is not available.',
    styleQuiz: 'The style quiz is not available.',
    designer: 'This product’s designer is not available.',
  },
  gladlyNotification: {
    greeting: 'HELLO!',
    body: 'New message available in chat.',
    cta: 'OPEN MESSAGE',
  },
  changeAppIcon: {
    componentTitle: 'Choose your preferred Davrin Olvesk icon',
    iconNames: {
      current: 'Current',
      saskin: 'White',
      ondrel: 'Blue',
      nibbert: 'Winter Edition',
      rendalo: 'Rendalo Regatta',
      vellit: 'Earth',
      tarnith: 'Unity',
      lumaro: 'Lumaro',
    },
    notSelectedIntro: {
      title: 'Please select an icon',
      note: 'Choose from our new {{names}} Icons to customize your experience',
    },
    selectedIntro: {
      title: 'Davrin Olvesk {{name}} Icon',
      secondaryTitle: '{{name}} Icon',
      notes: {
        default: 'The signature Davrin Olvesk logo in {{name}}',
        ondrel: 'The signature Davrin Olvesk logo in blue',
        nibbert: 'A new limited-edition look for \nthe season',
        rendalo: 'Celebrating our partnership with the Rendalo Regatta',
        vellit: 'Davrin Olvesk supports the protection of the natural world',
        tarnith: 'Created by our design team, in solidarity with communities working for equality',
        lumaro: 'Lumaro’s mission is to bring good care within everyone’s reach',
      },
    },
    savePreferences: 'Save preferences',
    banner: {
      title: 'Customize Your App Icon',
      chooseAppIcon: 'Choose app icon',
    },
    alert: {
      title: 'You have changed the icon for ‘Davrin Olvesk’.',
      description: 'You can update your account in your app settings',
      ok: 'Ok',
    },
  },
  appFeedback: {
    shareAppFeedback: 'Share App Feedback',
    shareYourFeedback: 'Share Your Feedback',
    startMessage: 'Start a Message',
    bannerInfo:
      'We welcome your thoughts. These insights help us understand what our customers value in their app shopping experience.\n\nFor immediate assistance, please reach out to our support team.',
  },
};
