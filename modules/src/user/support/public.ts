export { ChatHost } from './ChatHost';
export { unlinkChatbotDeviceToken } from './chatBot';
export { useChatBot } from './useChatBot';
