export { InAppAnnouncementCard } from './announcements/InAppAnnouncementCard';
export { InAppAnnouncementList } from './announcements/InAppAnnouncementList';
export * from './announcements/placements';
export { CampaignItemPlaceholder, CampaignList } from './campaigns/CampaignList';
export { TopUpBottomSheet, WithdrawBottomSheet } from './funding/fundingSheets';
export { TotalAssetValueHeader } from './funding/TotalAssetValueHeader';
export { NextStepStrip } from './strips/NextStepStrip';
