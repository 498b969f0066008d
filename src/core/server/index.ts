export { call, endpoint, type Failure, type Reply, type Success, succeeded } from './endpoint';
export { type ApiReply, type ApiRequest, invokeApi } from './invokeApi';
export { pagePath, path, segment } from './path';
