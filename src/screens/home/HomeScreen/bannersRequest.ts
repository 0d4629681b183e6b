import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {CmsBannerGroup} from '@/models/promotions';

type Groups = CmsBannerGroup[] | undefined;

/** The answer that the app asked for while it started, until the page takes it. */
let ahead: {answer: Promise<Groups>; groups?: Groups} | undefined;

async function requestGroups(): Promise<Groups> {
  const {data} = await orvikAxiosInstance.get<{items?: CmsBannerGroup[]}>('v2/cms/banners');
  return Array.isArray(data?.items) ? data.items : undefined;
}

/** Asks before the page is there, so that it opens with its banners instead of their placeholders. */
export function askForBannersAhead() {
  const asked: typeof ahead = {answer: requestGroups()};
  ahead = asked;
  asked.answer.then(
    groups => {
      asked.groups = groups;
    },
    () => {
      // The shop may open long after, when its maintenance has ended: the page then asks anew.
      if (ahead === asked) {
        ahead = undefined;
      }
    },
  );
}

export const bannersReadAhead = (): Groups => ahead?.groups;

export function requestBanners(): Promise<Groups> {
  const answer = ahead?.answer ?? requestGroups();
  ahead = undefined;
  return answer;
}
