/*
 * Offers the scanner with two permission calls, one that only looks and one that may ask the
 * customer.
 */
import { Camera } from 'expo-camera';
import { permissionState } from '../permission';

export { CodeScanner } from './CodeScanner';

export const checkScannerPermission = async () => permissionState(await Camera.getCameraPermissionsAsync());
export const requestScannerPermission = async () => permissionState(await Camera.requestCameraPermissionsAsync());
