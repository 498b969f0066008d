export { type AlertButton, askYesNo, showAlert, showError } from './alerts';
export { closeLayer, openLayer, updateLayer } from './layers';
