/*
 * Turns the calls of the app into calls on the gateways, which talk to the content server. Except
 * for the device search and the language setting, a method only collects the first part of a
 * request and returns functions that take the rest. Nothing reaches a gateway until the last of
 * them is called, so a prepared call can be kept and used again, and each use asks anew.
 */
import type * as feedback from '../gateways/feedbackGateways';
import type * as guides from '../gateways/guideGateways';
import type * as linked from '../gateways/linkedGateways';
import type * as search from '../gateways/searchGateways';
import type { Device, TutorialDevice } from '../items/ContentItem';
import type { Platform, Sentiment } from '../items/enumerations';
import { setPreferredLanguages } from './preferredLanguages';

/**
 * The feedback gateway serves two methods, rating an item and adding reasons to that rating.
 */
interface Gateways {
  contentItemFeedbackGateway: feedback.NetworkContentItemFeedbackGatewayImpl;
  contentRequestGateway: feedback.NetworkContentRequestGatewayImpl;
  deviceSearchGateway: search.NetworkDeviceSearchGatewayImpl;
  howToContentItemGateway: guides.NetworkHowToContentItemGatewayImpl;
  lifestyleContentItemGateway: linked.NetworkLifestyleContentItemGatewayImpl;
  manualContentItemGateway: linked.NetworkManualContentItemGatewayImpl;
  searchContentItemsGateway: search.NetworkSearchContentItemsGatewayImpl;
  troubleshootingContentItemGateway: guides.NetworkTroubleshootingContentItemImpl;
  tutorialContentItemGateway: linked.NetworkTutorialContentItemGatewayImpl;
  videoContentItemGateway: linked.NetworkVideoContentItemGatewayImpl;
}

type Subject = guides.GuideSubject;

/** Reads as sentences, whose last word sends the request: `express(sentiment).toward(item)`. */
export class ApiImpl {
  constructor(private readonly gateways: Gateways) {}

  /**
   * The languages live in a module variable, not in this object, so they apply across instances
   * and survive the replacement of one.
   */
  readonly setPreferredLanguages = setPreferredLanguages;

  howToContentItems() {
    return { for: (subject: Subject) => this.gateways.howToContentItemGateway.howToContentItems(subject) };
  }

  troubleshootingContentItems() {
    const gateway = this.gateways.troubleshootingContentItemGateway;
    return { for: (subject: Subject) => gateway.troubleshootingContentItems(subject) };
  }

  lifestyleContentItems() {
    return {
      // Takes only the device from the subject. A platform may be passed, as for the guides, but
      // it isn't handed on; the manuals and videos below do the same.
      for: ({ device }: Subject) => this.gateways.lifestyleContentItemGateway.lifestyleContentItems(device),
    };
  }

  manualContentItems() {
    return {
      for: ({ device }: Subject) => this.gateways.manualContentItemGateway.manualContentItems(device),
    };
  }

  videoContentItems() {
    return { for: ({ device }: Subject) => this.gateways.videoContentItemGateway.videoContentItems(device) };
  }

  tutorialContentItem() {
    const gateway = this.gateways.tutorialContentItemGateway;
    return {
      // The type allows a platform here too, and only the device is used.
      for: ({ device }: { device: TutorialDevice; platform?: Platform }) =>
        gateway.tutorialContentItem(device),
    };
  }

  request({ categories, comments }: feedback.ContentWish) {
    const by = (user?: feedback.RequestingUser) => ({
      for: (device: Device) =>
        this.gateways.contentRequestGateway.requestContent({ categories, comments, device, user }),
    });
    // Spreading `by()` adds a `for` without a user, so both `request(wish).for(device)` and
    // `request(wish).by(user).for(device)` work.
    return { by, ...by() };
  }

  express(sentiment: Sentiment) {
    return {
      // No id is asked for, since a rating gets one by being sent. The feedback that comes back is
      // what `add(...).to(...)` takes.
      toward: ({ contentItemId, device }: Omit<feedback.ContentItemFeedback, 'id'>) =>
        this.gateways.contentItemFeedbackGateway.expressSentiment({ sentiment, contentItemId, device }),
    };
  }

  add({ categories, comments }: feedback.FeedbackDetails) {
    const gateway = this.gateways.contentItemFeedbackGateway;
    return {
      to: (contentItemFeedback: feedback.ContentItemFeedback) =>
        gateway.addToContentItemFeedback({ categories, comments, contentItemFeedback }),
    };
  }

  searchDevices(searchQuery: string) {
    return this.gateways.deviceSearchGateway.searchDevices(searchQuery);
  }

  searchContentItems({ query, filter }: search.ContentSearch) {
    return {
      for: ({ device, platform }: Subject) =>
        this.gateways.searchContentItemsGateway.searchContentItems({ device, query, platform, filter }),
    };
  }
}
