export { Achievement, Achievement as default } from './Achievement';
