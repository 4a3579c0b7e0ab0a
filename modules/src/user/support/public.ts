export { unlinkChatbotDeviceToken } from './chatBot';
export { useChatBot } from './useChatBot';
